import { createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { build } from './build';
import { SPLINTERS } from './particleConfigs';

const setUp = (context: Context) =>
  defineSystem({
    id: 'demo_set_up',
    singleton: [{ name: 'loader', component: 'loader' }],
    entities: [],
    state: { isBuilt: false },
    system({ loader, state }) {
      if (state.isBuilt || !loader.state.regularAssetsLoaded) return;
      state.isBuilt = true;
      build(context);
    },
  });

/** The bell rings when it is tapped, and its animation says when it is to be heard. */
const ringBell = () =>
  defineSystem({
    id: 'demo_bell',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [
      { name: 'bells', components: ['spine', 'click'] },
      { name: 'counters', components: ['bitmapText'] },
    ],
    state: { rings: 0 },
    system({ bells, counters, soundEffect, state }) {
      for (const { spine, click } of bells) {
        if (click.state.clicked) {
          spine.setMix({ fromName: 'hang', toName: 'ring', duration: 0.15 });
          spine.setAnimation({ anim: 'ring' });
          spine.addAnimation({ anim: 'hang', loop: true });
        }
        if (!spine.hasEventHappened('ding')) continue;
        soundEffect.add({ assetKey: 'demoDing', volume: 0.6 });
        state.rings++;
        for (const { bitmapText } of counters) bitmapText.updateText(`${state.rings}`);
      }
    },
  });

/** A gem glows while it is dragged; the chest opens for one that is let go over it. */
const collectGems = (context: Context) =>
  defineSystem({
    id: 'demo_gems',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [{ name: 'gems', components: ['demoGem', 'drag', 'display', 'renderFilter'] }],
    system({ gems, soundEffect }) {
      const { entityApi } = context.engine;
      for (const { id, drag, display, renderFilter } of gems) {
        if (drag.state.justStartedDragging) renderFilter.updateGlow({ enabled: true });
        if (!drag.state.released) continue;
        renderFilter.updateGlow({ enabled: false });
        const [x, y] = [
          display.state.x + display.state.width / 2,
          display.state.y + display.state.height / 2,
        ];
        const chest = entityApi.getComponent('chest', 'display').state;
        const isOver = Math.abs(x - chest.x) < chest.width / 2 && Math.abs(y - chest.y) < chest.height / 2;
        if (!isOver) continue;
        entityApi.destroy(id);
        const splinters = createCoreFactory(context).createParticle({ x, y, layer: 40 });
        entityApi.getComponent(splinters, 'particle').add({ assetKeys: ['gem.png'], config: SPLINTERS });
        soundEffect.add({ assetKey: 'chestOpenRare' });
        const { setAnimation, addAnimation } = entityApi.getComponent('chest', 'spine');
        setAnimation({ anim: 'open' });
        addAnimation({ anim: 'idle', loop: true });
      }
    },
  });

const showWord = () =>
  defineSystem({
    id: 'demo_word',
    entities: [
      { name: 'fields', components: ['inputText'] },
      { name: 'words', components: ['text'] },
    ],
    system({ fields, words }) {
      for (const { inputText } of fields) {
        inputText.state.needsToFocus = true;
        if (inputText.state.updated) for (const { text } of words) text.updateText(inputText.state.value);
      }
    },
  });

export const systems = [setUp, ringBell, collectGems, showWord];
