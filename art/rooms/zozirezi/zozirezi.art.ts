import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { zozirezi } from '../../drawing/figures/zozirezi';
import { slot } from '../../rigging/rig';
const a = { seconds: 1, keys: [] };
const rig = { bones: { root: ['', 0, 0], body: ['root', 0, 0] } as const, slots: [slot('body', 'body', () => (zozirezi as any)())] };
export default {
  zozirezi: skeleton(rig, { animations: Object.fromEntries(['Idle','Look','Listen','ListenIdle','Say','SayIdle','Cover','Write','WriteIdle','CorrectResult','WrongResult'].map((n) => [n, a])), scale: 1.8, pages: { 'Zozirezi_Skel.png': [] } }),
  zozireziStarParticle: skeleton(rig, { animations: { Star_Anim: a }, pages: { 'StarParticle4.png': [] } }),
} satisfies Art;
