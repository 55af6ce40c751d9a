import { useState } from 'react';
import { Layout } from '../../app/student/page';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { PresentationalBlankUserLayout } from '../navigation';
import { LayoutSelector } from './LayoutSelector';
import { type FrameProps, StudentFrame } from './StudentFrame';

/** What the page asks for, until a developer chooses something else; another kind of page takes its own at once. */
function useCode<Code>(asked: Code) {
  const [choice, setChoice] = useState({ asked, code: asked });
  const code = choice.asked === asked ? choice.code : asked;
  return [code, (chosen: Code) => setChoice({ asked, code: chosen })] as const;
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
