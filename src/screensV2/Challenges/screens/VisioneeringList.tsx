import { visioneering } from '../kinds';
import { ChallengeList } from '../parts/ChallengeList';

/** The member sees the visioneering challenges, and opens one. */
export const VisioneeringList = () => <ChallengeList kind={visioneering} />;
