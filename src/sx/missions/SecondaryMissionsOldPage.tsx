import { fixedLook } from './looks';
import { Missions } from './Missions';

/** The same in fixed pixels, for the frame without virtual screen. */
export default () => <Missions look={fixedLook} />;
