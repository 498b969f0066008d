import { ToolList } from '../parts/ToolList';
import { gratitude } from '../tools';

/** The member looks back at the days of gratitude. */
export const GratitudeDailyList = () => <ToolList tool={gratitude} />;
