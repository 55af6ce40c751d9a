import Button from '@mui/material/Button';
import { ThemeProvider } from '@mui/material/styles';
import type { ErrorModalProps } from '../../app/errors';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { css } from '../../core_styles/style';
import { colours, theme } from '../theme';

const panel = css({
  maxWidth: 600,
  margin: '12vh auto',
  padding: 32,
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.86rem',
  '& > * + *': { marginTop: '16px !important' },
  '& .MuiButton-root': { marginRight: 16 },
});

/** In place of the whole area after a failure. */
export function ErrorModalContent({
  message,
  onClearError,
  onClickHome,
}: Pick<ErrorModalProps, 'message' | 'onClearError' | 'onClickHome'>) {
  withoutSiteSpinner.useGlobal();
  const goHome = () => {
    onClearError();
    onClickHome();
  };
  return (
    <ThemeProvider theme={theme}>
      <main className={`TeacherArea ${panel}`} role="alert">
        <h2>An Error Occurred</h2>
        <p>{message}</p>
        <p>
          Information about the incident has been logged, if you would like to write a report on what you were
          doing at the time please submit a report.
        </p>
        <div>
          <Button variant="contained" onClick={onClearError}>
            Refresh Page
          </Button>
          <Button variant="contained" onClick={goHome}>
            Home
          </Button>
        </div>
      </main>
    </ThemeProvider>
  );
}
