export { AudioPlayButton } from './AudioPlayButton';
export { AudioQueryComponent } from './AudioQueryComponent';
export { AudioQueue } from './AudioQueue';
export { ClickToHearWord } from './ClickToHearWord';
export { SoundPlayer } from './SoundPlayer';
