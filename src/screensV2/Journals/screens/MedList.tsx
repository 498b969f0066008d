import { ToolList } from '../parts/ToolList';
import { meditation } from '../tools';

/** The member looks back at past meditations. */
export const MedList = () => <ToolList tool={meditation} />;
