import { beeInBed } from './beeInBed';
import { cover } from './cover';
import { eldersBed } from './eldersBed';
import { inTheBeard } from './inTheBeard';
import { inTheSea } from './inTheSea';
import { inTheSnow } from './inTheSnow';
import { newHole } from './newHole';
import { threeGuests } from './threeGuests';
import { threeLumps } from './threeLumps';

/** For five-year-olds. Pictures are 1200 by 800, the cover is 600 by 800. */
export const POP = {
  title: 'Pop!',
  cover,
  pages: [
    {
      picture: beeInBed,
      text: 'Tuft is tired. He wants a nap. But there is a bee in his bed. Hum, hum, hum!',
    },
    {
      picture: inTheSea,
      text: 'So Tuft digs. Dig, dig, dig. Pop! He is in the sea. “Too wet,” says Tuft.',
    },
    { picture: inTheSnow, text: 'Dig, dig, dig. Pop! He is in the snow. “Too cold,” says Tuft.' },
    {
      picture: inTheBeard,
      text: 'Dig, dig, dig. Pop! He is in a beard. “Too tickly,” says Tuft. “Much too tickly!” says the elder.',
    },
    { picture: threeLumps, text: 'Tuft goes home. The bee has gone. Good! But who is in his bed now?' },
    {
      picture: threeGuests,
      text: 'Zozirezi is in his bed. The walrus is in his bed. The elder is in his bed. “We came down your holes,” they say.',
    },
    {
      picture: newHole,
      text: 'There is no room for Tuft. He thinks. He looks at the elder. Then he grins. Dig, dig, dig!',
    },
    {
      picture: eldersBed,
      text: 'Pop! Here is the elder’s bed. It is big. It is soft. It is empty. Well, nearly.',
    },
  ],
};
