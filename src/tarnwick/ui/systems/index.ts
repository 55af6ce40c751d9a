import { create as backBtnSkinner } from './backBtnSkinner';
import { create as button } from './button';
import { create as uiClick } from './uiClick';
import { create as uiContainerColourChange } from './uiContainerColourChange';
import { create as uiEnterPress } from './uiEnterPress';
import { create as uiFade } from './uiFade';
import { create as uiFeedback } from './uiFeedback';
import { create as uiInput } from './uiInput';
import { create as uiProgressBar } from './uiProgressBar';
import { uiAnimation, uiImage, uiText } from './uiShown';
import { create as uiState } from './uiState';
import { create as uiSubEntityColourChange } from './uiSubEntityColourChange';
import { create as uiVisibility } from './uiVisibility';

export const uiSystems = [
  uiState,
  uiAnimation,
  button,
  uiClick,
  uiContainerColourChange,
  uiSubEntityColourChange,
  uiEnterPress,
  uiFade,
  uiFeedback,
  uiVisibility,
  uiImage,
  uiProgressBar,
  uiText,
  uiInput,
  backBtnSkinner,
];
