export { Coachmark } from './Coachmark';
export { CoachmarkComposer } from './CoachmarkComposer';
export { CoachmarkPosition } from './CoachmarkPosition';
