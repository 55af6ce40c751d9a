import type { Asset } from '../../making/asset';
import { image } from '../../making/image';
import { ICON_SIZE } from '../activity_select/icons';
import { icons } from './icons';

type Icon = keyof typeof icons;

export default Object.fromEntries(
  Object.entries(icons).map(([name, draw]) => [name, image(ICON_SIZE, ICON_SIZE, draw, { density: 2 })]),
) as Record<Icon, Asset>;
