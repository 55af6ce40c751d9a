import { useState } from 'react';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { Layout } from '../app/page';
import { PresentationalBlankUserLayout } from '../navigation';
import { LayoutSelector } from './LayoutSelector';
import { type FrameProps, StudentFrame } from './StudentFrame';

/** What a developer has chosen, until a page asks for something else than the one before. */
function useCode<Code>(asked: Code) {
  const [choice, setChoice] = useState({ asked, code: asked });
  if (choice.asked !== asked) setChoice({ asked, code: asked }); // drawn anew before anybody sees it
  return [choice.code, (chosen: Code) => setChoice({ asked, code: chosen })] as const;
}

/** The frame round a student's page. */
export default function StudentExperienceLayout({ children, ...props }: FrameProps) {
  withoutSiteSpinner.useGlobal();
  const [layout, setLayout] = useCode(props.layout);
  const [background, setBackground] = useCode(props.background);
  return (
    <>
      <LayoutSelector {...{ layout, setLayout, background, setBackground }} />
      {layout >= Layout.AuthNoMenu ? (
        <PresentationalBlankUserLayout>{children}</PresentationalBlankUserLayout>
      ) : (
        <StudentFrame {...props} layout={layout} background={background}>
          {children}
        </StudentFrame>
      )}
    </>
  );
}
