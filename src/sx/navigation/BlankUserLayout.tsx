import { type ReactNode, useEffect, useState } from 'react';
import { globalDefinition } from '../../core_styles/theme';
import { userPageStyle } from './style';

const FONTS = ['Roboto', 'Lato'];
const LONGEST_WAIT_MS = 3000;

const fetchFonts = () => Promise.all(FONTS.map((family) => document.fonts.load(`1em ${family}`)));
fetchFonts().catch(() => {}); // as soon as this code is there: the first page waits for them

async function loadFonts() {
  const tooLong = new Promise((_, reject) =>
    setTimeout(() => reject(new Error(`No answer in ${LONGEST_WAIT_MS} ms`)), LONGEST_WAIT_MS),
  );
  await Promise.race([fetchFonts(), tooLong]).catch((error) => console.error('Failed to load fonts', error));
}

function UserPage({ children }: { children: ReactNode }) {
  globalDefinition.useGlobal();
  userPageStyle.useGlobal();
  return <div className="UserPage">{children}</div>;
}

/** The page alone, once its fonts are there: text does not jump. Without them it shows all the same. */
export function PresentationalBlankUserLayout({ children }: { children: ReactNode }) {
  const [isLoadingAssets, setIsLoadingAssets] = useState(true);
  useEffect(() => {
    let isMounted = true;
    loadFonts().then(() => isMounted && setIsLoadingAssets(false));
    return () => {
      isMounted = false;
    };
  }, []);
  return isLoadingAssets ? null : <UserPage>{children}</UserPage>;
}
