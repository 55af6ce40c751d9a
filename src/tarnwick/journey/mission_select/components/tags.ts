import { type ComponentType, defineComponent, type Instance } from '../../../core/declare';

const tag = (type: ComponentType) => defineComponent({ type, state: {} });
type Tag = Instance<ReturnType<typeof tag>>;

/** Marks without fields: by them the systems find what others have built. */
export const tags = {
  jmsNavContainer: tag('jmsNavContainer'),
  jmsNavBtnHotSpot: tag('jmsNavBtnHotSpot'),
  jmsPrevBtn: tag('jmsPrevBtn'),
  jmsNextBtn: tag('jmsNextBtn'),
  /** On the card that the student should open next. */
  jmsFirstIncompleteMission: tag('jmsFirstIncompleteMission'),
  jmsMainAvatar: tag('jmsMainAvatar'),
  jmsHexlarkBtn: tag('jmsHexlarkBtn'),
};

declare global {
  interface Components {
    jmsNavContainer: Tag;
    jmsNavBtnHotSpot: Tag;
    jmsPrevBtn: Tag;
    jmsNextBtn: Tag;
    jmsFirstIncompleteMission: Tag;
    jmsMainAvatar: Tag;
    jmsHexlarkBtn: Tag;
  }
}
