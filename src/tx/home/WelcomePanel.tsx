import Button from '@mui/material/Button';
import { teachers } from '#art';
import { PromptPanel } from '../widgets';

const texts = {
  class: {
    title: 'Welcome to Quorvel! Add your class to get started.',
    heading: 'First up',
    text: "To begin your students' on their personalised learning pathway, click below to add a class.",
    button: 'Add Class',
    request: 'Please ask whoever looks after Quorvel at your school to add your class.',
  },
  students: {
    title: 'Welcome back! Just one more step to get your students started.',
    heading: 'Finish your set up',
    text: 'Add students to your class and your students will be all set to explore Quorvel!',
    button: 'Add Students',
    request: 'Please ask whoever looks after Quorvel at your school to add students to your class.',
  },
};

type Props = { missing: keyof typeof texts; href?: string };

/** In place of the home page while a teacher has nobody to look after. */
export function WelcomePanel({ missing, href }: Props) {
  const { title, heading, text, button, request } = texts[missing];
  return (
    <PromptPanel title={<h1>{title}</h1>} picture={teachers.images.studentLearning} height={150}>
      <h3>{heading}</h3>
      <p>{href ? text : request}</p>
      {href && (
        <Button variant="contained" href={href}>
          {button}
        </Button>
      )}
    </PromptPanel>
  );
}
