import { beard } from './beard';
import { bedtime } from './bedtime';
import { breakfast } from './breakfast';
import { onTheCarpet } from './carpet';
import { cover } from './cover';
import { crowd } from './crowd';
import { cupboard } from './cupboard';
import { diary } from './diary';
import { feather } from './feather';
import { roof } from './roof';
import { stairs } from './stairs';
import { tusks } from './tusks';
import { valley } from './valley';

/** For nine-year-olds. Pictures are 1200 by 800, the cover is 600 by 800. */
export const NOTHING_HAPPENED = {
  title: 'Nothing Happened',
  cover,
  pages: [
    {
      picture: diary,
      text: 'Every evening the elder pulled the white quill out of his hat and opened the Great Book of Days. Into this book went everything that had happened on the planet. It never took him long.',
    },
    {
      picture: bedtime,
      text: '“Monday,” he wrote. “Weather fine. Nothing happened.” He had written the same words for forty years. Then he put the quill back into his hat, yawned and went to bed. It was half past six.',
    },
    {
      picture: beard,
      text: 'On Tuesday the quill was gone. The elder looked in his hat. He looked under his hat. He searched his beard and found a spoon, two buttons and a sleeping mouse, but no quill.',
    },
    {
      picture: valley,
      text: '“Who will write the Book of Days?” he cried. Fenna had such big ears that she heard him from the other side of the valley. “We will!” she called. “All of us! You go to bed.”',
    },
    {
      picture: tusks,
      text: 'The walrus wrote with his tusks, which were pencils, one red and one blue. To do so he had to press his nose against the page, and he could not see a single word. “Beautiful,” he said.',
    },
    {
      picture: crowd,
      text: 'Zozirezi wrote six lines at once. A Vaveriza popped up through the floor and added the dots. The penguins argued for an hour. Then they wrote one word, all together, and underlined it twice. The word was FISH.',
    },
    {
      picture: breakfast,
      text: 'In the morning the elder put on his glasses. “Tuesday, seven o’clock,” he read. “Nine penguins came down the hill in a bathtub. They landed in the duck pond. The ducks are keeping the bath.”',
    },
    {
      picture: cupboard,
      text: '“Eight o’clock,” he read. “A cloud got stuck on the telescope. We pulled it off with a rope. A bit was left over. It is in your cupboard.” The elder opened the cupboard. Inside, it was raining.',
    },
    {
      picture: onTheCarpet,
      text: '“But things like that never happen here!” said the elder.\nEverybody looked at their feet.\n“They happen every day,” said Fenna. “They just don’t start before seven.”',
    },
    {
      picture: feather,
      text: 'A large white bird landed on the windowsill. The quill was in its tail. “Sorry,” said the bird. “I needed my best feather back for the party.”\n“What party?” asked the elder.\n“The one on your roof,” said the bird. “We have it every night.”',
    },
    {
      picture: stairs,
      text: 'That evening, at half past six, the elder yawned. He looked at his bed. He looked at the ceiling. Up there, somebody was trying out a trumpet. He took the Great Book under his arm and tiptoed up the stairs to the roof.',
    },
    {
      picture: roof,
      text: 'It was long past midnight when he wrote in the book, with honey in his beard and a penguin asleep in his hat. “Wednesday,” he wrote. “Weather fine. Everything happened.”',
    },
  ],
};
