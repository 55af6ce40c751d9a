import { defineTag, type Tag } from '../../../core/declare';

export const tags = {
  /** On a tile's picture, which glows under the pointer. */
  jasActivityBacking: defineTag('jasActivityBacking'),
  jasBackBtn: defineTag('jasBackBtn'),
  jasNavContainer: defineTag('jasNavContainer'),
  jasPrevBtn: defineTag('jasPrevBtn'),
  jasNextBtn: defineTag('jasNextBtn'),
  jasNavBtnHotSpot: defineTag('jasNavBtnHotSpot'),
  jasSpeechBubble: defineTag('jasSpeechBubble'),
  jasSpeechBubbleText: defineTag('jasSpeechBubbleText'),
  jasMissionTitle: defineTag('jasMissionTitle'),
  jasMissionTitleClickContainer: defineTag('jasMissionTitleClickContainer'),
  jasMissionTitleEllipsis: defineTag('jasMissionTitleEllipsis'),
};

declare global {
  interface Components {
    jasActivityBacking: Tag;
    jasBackBtn: Tag;
    jasNavContainer: Tag;
    jasPrevBtn: Tag;
    jasNextBtn: Tag;
    jasNavBtnHotSpot: Tag;
    jasSpeechBubble: Tag;
    jasSpeechBubbleText: Tag;
    jasMissionTitle: Tag;
    jasMissionTitleClickContainer: Tag;
    jasMissionTitleEllipsis: Tag;
  }
}
