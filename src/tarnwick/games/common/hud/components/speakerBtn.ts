import { defineComponent, type Instance } from '../../../../core/declare';

/** `vocalIsPlaying` is set while the clip that the button started plays. */
const speakerBtn = defineComponent({
  type: 'speakerBtn',
  state: { vocalIsPlaying: false },
});
export default speakerBtn;

declare global {
  interface Components {
    speakerBtn: Instance<typeof speakerBtn>;
  }
}
