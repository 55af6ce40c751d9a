import { type ComponentType, defineComponent, type Instance } from '../../../core/declare';

const tag = (type: ComponentType) => defineComponent({ type, state: {} });
type Tag = Instance<ReturnType<typeof tag>>;

/** Marks without fields: by them the systems find what others have built. */
export const tags = {
  /** On a tile's picture, which glows under the pointer. */
  jasActivityBacking: tag('jasActivityBacking'),
  jasBackBtn: tag('jasBackBtn'),
  jasNavContainer: tag('jasNavContainer'),
  jasPrevBtn: tag('jasPrevBtn'),
  jasNextBtn: tag('jasNextBtn'),
  jasNavBtnHotSpot: tag('jasNavBtnHotSpot'),
  jasSpeechBubble: tag('jasSpeechBubble'),
  jasSpeechBubbleText: tag('jasSpeechBubbleText'),
  jasMissionTitle: tag('jasMissionTitle'),
  jasMissionTitleClickContainer: tag('jasMissionTitleClickContainer'),
  jasMissionTitleEllipsis: tag('jasMissionTitleEllipsis'),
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
