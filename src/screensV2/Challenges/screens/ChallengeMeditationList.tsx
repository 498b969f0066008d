import { meditation } from '../kinds';
import { ChallengeList } from '../parts/ChallengeList';

/** The member sees the meditation challenges, and opens one. */
export const ChallengeMeditationList = () => <ChallengeList kind={meditation} />;
