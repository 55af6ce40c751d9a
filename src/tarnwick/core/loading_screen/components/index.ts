import preloadBackground from './preloadBackground';
import preloadBottomRing from './preloadBottomRing';
import preloadLabel from './preloadLabel';
import preloadPlanet from './preloadPlanet';
import preloadPlayBtn from './preloadPlayBtn';
import preloadTopRing from './preloadTopRing';

export const preloaderComponents = [
  preloadBackground,
  preloadTopRing,
  preloadBottomRing,
  preloadPlanet,
  preloadLabel,
  preloadPlayBtn,
];
