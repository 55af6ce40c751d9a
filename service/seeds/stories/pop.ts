/** What is written in the book, page by page; it is also read aloud. */
export const POP_STORY = {
  title: 'Pop!',
  pages: [
    'Tuft is tired. He wants a nap. But there is a bee in his bed. Hum, hum, hum!',
    'So Tuft digs. Dig, dig, dig. Pop! He is in the sea. “Too wet,” says Tuft.',
    'Dig, dig, dig. Pop! He is in the snow. “Too cold,” says Tuft.',
    'Dig, dig, dig. Pop! He is in a beard. “Too tickly,” says Tuft. “Much too tickly!” says the elder.',
    'Tuft goes home. The bee has gone. Good! But who is in his bed now?',
    'Zozirezi is in his bed. The walrus is in his bed. The elder is in his bed. “We came down your holes,” they say.',
    'There is no room for Tuft. He thinks. He looks at the elder. Then he grins. Dig, dig, dig!',
    'Pop! Here is the elder’s bed. It is big. It is soft. It is empty. Well, nearly.',
  ],
};
