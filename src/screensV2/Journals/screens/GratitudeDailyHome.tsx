import { ToolPage } from '../parts/ToolPage';
import { gratitude } from '../tools';

/** The member writes down what today is worth being grateful for. */
export const GratitudeDailyHome = () => <ToolPage tool={gratitude} />;
