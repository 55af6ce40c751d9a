import { defineSystem } from '../../core/declare';

/** A speaker button looks pressed, and is deaf to further presses, while its clip plays. */
export const create = () =>
  defineSystem({
    id: 'speaker_btn',
    entities: [
      { name: 'speakers', components: ['speakerBtn', 'uiButton'] },
      { name: 'coloured', components: ['speakerBtn', 'uiButton', 'uiPalette'] },
    ],
    system({ speakers, coloured }) {
      for (const { speakerBtn, uiButton } of speakers) {
        const { enabled, isBusy, wasClicked } = uiButton.state;
        if (enabled && !isBusy && (wasClicked || speakerBtn.state.vocalIsPlaying)) uiButton.setToBusy();
      }
      for (const { uiButton, uiPalette } of coloured)
        if (uiButton.state.isBusy) uiPalette.state.primaryColour = uiPalette.state.swatch.mouseDownColour;
    },
  });
