import CircularProgress from '@mui/material/CircularProgress';
import { useState } from 'react';
import { useAnswer } from '../../../app/graphql';
import { css } from '../../../core_styles/style';
import { colours } from '../../theme';
import { FaIcon } from '../../widgets';
import { type CertificateWords, studentCertificate } from './leaderboard';

const button = css({
  display: 'inline-grid',
  placeItems: 'center',
  width: 36,
  height: 36,
  padding: 0,
  border: 0,
  borderRadius: '50%',
  background: 'none',
  color: colours.blue,
  fontSize: 20,
  cursor: 'pointer',
  '&:hover': { background: '#dbf6ff', color: colours.blueFont },
});

/** Addresses come from outside: only a web page opens. */
const isWebPage = (address: string) => /^https?:\/\//i.test(address);

/** The button that had the focus is gone: whoever works by keyboard goes on from here. */
const takeFocus = (link: HTMLAnchorElement | null) => {
  if (document.activeElement === document.body) link?.focus({ preventScroll: true });
};

function RequestCertificate({ words }: { words: CertificateWords }) {
  const { isLoading, data } = useAnswer(studentCertificate, words, { isCached: true });
  if (isLoading) return <CircularProgress size={24} aria-label="Loading" />;
  const location = data?.certificate?.location ?? '';
  if (!isWebPage(location)) return 'Certificate was not generated';
  return (
    <a ref={takeFocus} href={location} target="_blank" rel="noreferrer">
      Open certificate
    </a>
  );
}

/** A sheet to print. It is made when the teacher asks for it. */
export function GetCertificate({ label, words }: { label: string; words: CertificateWords }) {
  const [requested, setRequested] = useState<CertificateWords>();
  return (
    <span role="status">
      {requested ? (
        <RequestCertificate words={requested} />
      ) : (
        <button
          type="button"
          className={button}
          aria-label={label}
          title={label}
          onClick={() => setRequested(words)}
        >
          <FaIcon iconName="file-certificate" />
        </button>
      )}
    </span>
  );
}
