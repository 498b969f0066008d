import { ToolPage } from '../parts/ToolPage';
import { meditation } from '../tools';

/** The member writes down what came up in today's meditation. */
export const MedHome = () => <ToolPage tool={meditation} />;
