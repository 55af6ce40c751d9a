/** What is written in the book, page by page; it is also read aloud. */
export const TUG_STORY = {
  title: 'Tug!',
  pages: [
    'Nip digs in the sand. Dig, dig, dig! What is this? It is the end of a rope.',
    'Nip tugs. Tug, tug, tug! But the rope is stuck. “Tuft!” yells Nip. “Get up and help me!”',
    'Tuft tugs Nip. Nip tugs the rope. Tug, tug, tug! But the rope is stuck.',
    'The penguins tug Tuft. Tuft tugs Nip. Nip tugs the rope. Tug, tug, tug! But the rope is stuck.',
    'What is it? “A ship!” say the penguins. “A bed!” says Tuft. “A big chest of gold!” says Nip.',
    'Zozirezi has six arms. She tugs the lot. Tug, tug, tug! But the rope is still stuck.',
    'The elder comes along. “Can I help?” He tugs as well. “This is odd,” he says. “I can feel a tug, too!”',
    'Tug, tug, TUG! Up comes the rope. Bump, bump, bump! They all land in a heap.',
    'It is not a ship. It is not a bed. It is not a chest of gold. “It is just a belt,” says Nip. “Who has lost a belt?”',
    'Tuft looks at the penguins. The penguins look at Zozirezi. They all look at the elder. “Not me!” says the elder.',
  ],
};
