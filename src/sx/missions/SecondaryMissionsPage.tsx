import { ratioLook } from './looks';
import { Missions } from './Missions';

export default () => <Missions look={ratioLook} />;
