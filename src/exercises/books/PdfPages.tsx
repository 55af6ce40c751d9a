/** The one place that knows how books are drawn. It loads with the first book, and not before. */
import type { PDFPageProxy } from 'pdfjs-dist';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Document, Page, pdfjs } from 'react-pdf';
import 'react-pdf/dist/Page/TextLayer.css';
import { TRIES, untilAwake } from '../../sleep';
import { ClickToHearWord } from '../sound';

pdfjs.GlobalWorkerOptions.workerSrc = new URL(
  'pdfjs-dist/legacy/build/pdf.worker.min.mjs',
  import.meta.url,
).toString();

/** Nothing that a file brings along runs. */
const options = { isEvalSupported: false, enableXfa: false };

export type PdfPagesProps = {
  pdf: string;
  /** Counted from 0. */
  page: number;
  /** Each page fits into it. A side that is left out has no end. */
  size: { width?: number; height?: number };
  /** In pixels: a page with smaller ones is drawn larger than its place, and its reader scrolls. */
  smallestLetters?: number;
  loading: ReactNode;
  onLoad(pageCount: number): void;
  onFailed(): void;
};

/**
 * One page of a book whose words are spoken at a click. The next one is drawn ahead and the last one stays until
 * then, so that turning a page shows no gap; all others give their memory back.
 */
export default function PdfPages({
  pdf,
  page,
  size,
  smallestLetters,
  loading,
  onLoad,
  onFailed,
}: PdfPagesProps) {
  const [tries, setTries] = useState(1);
  const [pageCount, setPageCount] = useState(0);
  const [shown, setShown] = useState<number>();
  const [drawn, setDrawn] = useState<number[]>([]);
  const isDrawn = drawn.includes(page);
  useEffect(() => {
    if (isDrawn) setShown(page);
  }, [isDrawn, page]);
  const onDrawn = useCallback((place: number) => setDrawn((before) => [...before, place]), []);
  const onGone = useCallback(
    (place: number) => setDrawn((before) => before.filter((each) => each !== place)),
    [],
  );

  async function fail(error: Error) {
    const isMissing = error instanceof pdfjs.ResponseException && error.missing;
    if (isMissing || tries === TRIES) return onFailed();
    await untilAwake(tries);
    setTries(tries + 1);
  }

  // In order, so that none moves within the document: Safari may show a drawing that has moved as a white sheet.
  const places = [...new Set([shown ?? page, page, page + 1])]
    .filter((place) => place < pageCount)
    .sort((a, b) => a - b);
  return (
    <Document
      key={tries}
      className="BookPages"
      file={pdf}
      options={options}
      loading={loading}
      error={loading}
      onLoadSuccess={({ numPages }) => {
        setPageCount(numPages);
        onLoad(numPages);
      }}
      onLoadError={fail}
      onSourceError={fail}
    >
      {shown === undefined && loading}
      {places.map((place) => (
        <DrawnPage
          key={place}
          {...{ place, size, smallestLetters, onDrawn, onGone }}
          isShown={place === shown}
          onFailed={tries < TRIES ? fail : undefined}
        />
      ))}
    </Document>
  );
}

/** Of its place: so much of a large page shows the picture and the beginning of the text below it. */
const LARGEST = 1.4;

/** The size of most letters, as a share of the page's width. */
async function lettersOf(page: PDFPageProxy) {
  const { items } = await page.getTextContent();
  const heights = items.flatMap((item) => ('height' in item && item.str.trim() ? item.height : []));
  const { width } = page.getViewport({ scale: 1 });
  return (heights.sort((a, b) => a - b)[heights.length >> 1] ?? 0) / width;
}

type DrawnPageProps = Pick<PdfPagesProps, 'size' | 'smallestLetters'> & {
  place: number;
  isShown: boolean;
  onDrawn(place: number): void;
  onGone(place: number): void;
  /** Asks for the book again, as long as that may help: on a busy line a part of its file may be missing. */
  onFailed?: (error: Error) => void;
};

function DrawnPage(props: DrawnPageProps) {
  const { place, size, smallestLetters = 0, isShown, onDrawn, onGone } = props;
  const proxy = useRef<PDFPageProxy>(undefined);
  const [shape, setShape] = useState(1); // its width by its height: most books are square
  const [letters, setLetters] = useState(0);
  const { width = Number.POSITIVE_INFINITY, height = Number.POSITIVE_INFINITY } = size;
  useEffect(
    () => () => {
      proxy.current?.cleanup(); // its pictures are many times larger than the file
      onGone(place);
    },
    [place, onGone],
  );
  const fitting = Math.min(width, height * shape);
  const legible = letters ? Math.min(width, smallestLetters / letters, fitting * LARGEST) : 0;
  const finish = () => onDrawn(place);
  const fail = props.onFailed ?? finish; // a broken page stays white: the others can still be read
  return (
    <div className={`BookPage ${isShown ? '' : 'isHidden'}`} aria-hidden={!isShown}>
      <ClickToHearWord>
        <Page
          pageNumber={place + 1}
          width={Math.max(fitting, legible)}
          renderAnnotationLayer={false}
          loading={null}
          error={null}
          onLoadSuccess={(page) => {
            proxy.current = page;
            setShape(page.originalWidth / page.originalHeight);
            if (smallestLetters) lettersOf(page).then(setLetters, () => {}); // it can be read all the same
          }}
          onLoadError={fail}
          onRenderSuccess={finish}
          onRenderError={fail}
        />
      </ClickToHearWord>
    </div>
  );
}
