export { addressTable } from './addressTable';
export { decode, dictToQueryString } from './escaping';
export type { Route, RouteProps } from './matching';
export { Link, Routes, useLocation, useRouter } from './Routes';
export {
  createRouter,
  type Guard,
  LOCATION_CHANGE,
  type Location,
  navigate,
  type Router,
  routing,
} from './router';
