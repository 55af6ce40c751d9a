import uiBackBtn from './uiBackBtn';
import uiBackBtnIconBacking from './uiBackBtnIconBacking';
import uiBackBtnText from './uiBackBtnText';
import uiBacking from './uiBacking';
import uiButton from './uiButton';
import uiComponent from './uiComponent';
import uiContainer from './uiContainer';
import uiEnterPress from './uiEnterPress';
import uiFeedback from './uiFeedback';
import uiIcon from './uiIcon';
import uiImage from './uiImage';
import uiPalette from './uiPalette';
import uiProgressBar from './uiProgressBar';
import uiProgressBarPart from './uiProgressBarPart';
import uiState from './uiState';
import uiStroke from './uiStroke';
import uiTagLink from './uiTagLink';
import uiTextField from './uiTextField';

export const uiComponents = [
  uiState,
  uiComponent,
  uiTextField,
  uiBacking,
  uiStroke,
  uiIcon,
  uiContainer,
  uiProgressBar,
  uiProgressBarPart,
  uiPalette,
  uiButton,
  uiTagLink,
  uiFeedback,
  uiImage,
  uiEnterPress,
  uiBackBtn,
  uiBackBtnText,
  uiBackBtnIconBacking,
];
