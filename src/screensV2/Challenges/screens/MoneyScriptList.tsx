import { scriptWriting } from '../kinds';
import { ChallengeList } from '../parts/ChallengeList';

/** The member sees the script-writing challenges, and opens one. */
export const MoneyScriptList = () => <ChallengeList kind={scriptWriting} />;
