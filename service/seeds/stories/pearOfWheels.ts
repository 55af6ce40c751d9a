/** What is written in the book, page by page; it is also read aloud. */
export const PEAR_OF_WHEELS_STORY = {
  title: 'A Pear of Wheels',
  pages: [
    'Top and Bottom were two moles in one coat. Top did the talking. Bottom did the walking. Together they were a spy. They had been a spy for three years, and they had not found out one single secret. “Nothing ever happens,” said Top.',
    'On Friday they came to a castle with a bull in front of the door. “What is behind that door?” asked Top.\n“A big secret,” said the bull.\n“What secret?”\n“I don’t know,” said the bull. “Nobody will tell me.”',
    'Top made a plan at once. “We need flowers, to make the bull happy. We need long red hair, so that he won’t know us. And we need a pair of wheels, to get away fast.” Bottom wrote it all down. It is very dark inside a coat.',
    'They gave the list to the penguin pirates, who can find anything. “Flour,” read the captain. “Long red hare. A pear of wheels.” The pirates looked at each other. “What is a pear of wheels?” asked the smallest. “We’ll know it when we see it,” said the captain.',
    'At midnight the pirates were back. They had a sack of flour. They had a hare, who was very long and very red. And they had a pear as big as a shed, on wheels. “Bottom!” said Top. “I wrote down just what you said,” said Bottom.',
    'But a plan is a plan. The hare climbed onto Top’s head and let his ears hang down. Then they walked up to the door. “Good evening,” said Top in a high voice.\n“What lovely hair!” said the bull.\n“Thank you,” said the hair.',
    '“These are for you,” said Top, and held up the flour. The bull could not see much through his fringe, but he loved flowers. He put his nose right in and took a very deep breath.\n“Ah …” said the bull. “Aah … Aaaah …”',
    '“TISHOO!” The bull flew backwards into the door. The door fell over. The wall fell over. The whole castle fell over, because it was made of cardboard. And there stood the elder, the walrus and a crocodile in party hats. “Surprise!” they said. “Happy birthday, bull!”',
    'So that was the secret! The bull had been guarding his own birthday party. “But there is no cake,” said the elder sadly. “We have no flour, and we can’t find a pear anywhere.” Nobody spoke. Slowly, everybody turned round.',
    'It was the biggest pear cake in the world, and it came on wheels. “We found out a secret!” said Top. Bottom added two words to the flags. The bull ate eleven slices. “Next year,” he said with his mouth full, “I will guard the cake from the inside.”',
  ],
};
