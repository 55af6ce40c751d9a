import { defineTag, type Tag } from '../../../core/declare';

export const tags = {
  jmsNavContainer: defineTag('jmsNavContainer'),
  jmsNavBtnHotSpot: defineTag('jmsNavBtnHotSpot'),
  jmsPrevBtn: defineTag('jmsPrevBtn'),
  jmsNextBtn: defineTag('jmsNextBtn'),
  /** On the card that the student should open next. */
  jmsFirstIncompleteMission: defineTag('jmsFirstIncompleteMission'),
  jmsMainAvatar: defineTag('jmsMainAvatar'),
  jmsHexlarkBtn: defineTag('jmsHexlarkBtn'),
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
