import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];
