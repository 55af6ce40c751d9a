import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { type Garden, garden } from './gardens';
import { magnifier, POSTER, panels, post } from './poster';

const stage = (name: Garden) => picture(1280, 768, () => garden(name));
const sharp = { density: 1.5 };

/** Every question may show another garden: any two fit side by side. */
export default {
  background: sheet({ 'snapBackground.png': stage('summer'), 'post.png': picture(76, 146, post) }, sharp),
  winter: sheet({ 'snapBackground2.png': stage('winter') }, sharp),
  beach: sheet({ 'snapBackground3.png': stage('beach') }, sharp),
  autumn: sheet({ 'snapBackground4.png': stage('autumn') }, sharp),
  snapPoster: image(
    POSTER.width + 2 * POSTER.edge,
    POSTER.height + 2 * POSTER.edge,
    () => at(POSTER.edge, POSTER.edge, panels()),
    { density: 2 },
  ),
  snapFindIcon: image(80, 80, magnifier, { density: 2 }),
} satisfies Art;
