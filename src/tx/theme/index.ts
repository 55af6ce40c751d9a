export { areaStyle } from './areaStyle';
export {
  BARS_HEIGHT,
  figures,
  HALF_A_SCREEN,
  hidden,
  paper,
  smallText,
  table,
  textButton,
  ticked,
  UPRIGHT,
} from './classes';
export { colours, deep, halo } from './colours';
export { theme } from './theme';
