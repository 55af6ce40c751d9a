import { keyChoice } from '../../../ui';
import jmsBreadcrumb from './jmsBreadcrumb';
import jmsData from './jmsData';
import jmsDiag from './jmsDiag';
import jmsGameState from './jmsGameState';
import jmsHomeBtn from './jmsHomeBtn';
import jmsMetadataCard from './jmsMetadataCard';
import jmsMission from './jmsMission';
import jmsMissionShadow from './jmsMissionShadow';
import jmsNavData from './jmsNavData';
import jmsNoIncompleteMissionBlock from './jmsNoIncompleteMissionBlock';
import jmsReceivedData from './jmsReceivedData';
import { tags } from './tags';

export const components = [
  jmsGameState,
  jmsData,
  jmsNavData,
  jmsReceivedData,
  jmsMission,
  jmsMissionShadow,
  jmsHomeBtn,
  jmsBreadcrumb,
  jmsDiag,
  jmsNoIncompleteMissionBlock,
  jmsMetadataCard,
  ...Object.values(tags),
  keyChoice,
];
