import { Component, type ComponentType, type CSSProperties, type ErrorInfo, type ReactNode } from 'react';
import { defaultMessage, ErrorPage } from './ErrorPage';
import { errorReporting } from './errorReporting';
import type { ErrorModalProps } from './Modal';

type Props = {
  style?: CSSProperties;
  message?: string;
  /** For the report; the id alone, since a child's name and school are nobody else's business. */
  userId?: string;
  errorModal?: ComponentType<ErrorModalProps & { style?: CSSProperties }>;
  onClickHome(): void;
  children: ReactNode;
};

/**
 * Catches what fails while the page renders, reports it and shows the error page in its place. An error belongs to its
 * page: it goes when the browser does, back or forward.
 */
export class ErrorBoundary extends Component<Props, { caught?: { error: unknown } }> {
  state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  clear = () => this.state.caught && this.setState({ caught: undefined });
  componentDidMount() {
    addEventListener('popstate', this.clear);
  }
  componentWillUnmount() {
    removeEventListener('popstate', this.clear);
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    errorReporting.captureException(error, { extra: { componentStack }, userId: this.props.userId });
  }

  render() {
    if (!this.state.caught) return this.props.children;
    const { style, message = defaultMessage, errorModal: Page = ErrorPage, onClickHome } = this.props;
    return (
      <Page
        style={style}
        message={message}
        onClickHome={onClickHome}
        onClearError={this.clear}
        onShowReportDialog={() => errorReporting.hasReported() && errorReporting.showReportDialog()}
      />
    );
  }
}
