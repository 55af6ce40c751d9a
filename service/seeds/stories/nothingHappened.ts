/** What is written in the book, page by page; it is also read aloud. */
export const NOTHING_HAPPENED_STORY = {
  title: 'Nothing Happened',
  pages: [
    'Every evening the elder pulled the white quill out of his hat and opened the Great Book of Days. Into this book went everything that had happened on the planet. It never took him long.',
    '“Monday,” he wrote. “Weather fine. Nothing happened.” He had written the same words for forty years. Then he put the quill back into his hat, yawned and went to bed. It was half past six.',
    'On Tuesday the quill was gone. The elder looked in his hat. He looked under his hat. He searched his beard and found a spoon, two buttons and a sleeping mouse, but no quill.',
    '“Who will write the Book of Days?” he cried. Fenna had such big ears that she heard him from the other side of the valley. “We will!” she called. “All of us! You go to bed.”',
    'The walrus wrote with his tusks, which were pencils, one red and one blue. To do so he had to press his nose against the page, and he could not see a single word. “Beautiful,” he said.',
    'Zozirezi wrote six lines at once. A Vaveriza popped up through the floor and added the dots. The penguins argued for an hour. Then they wrote one word, all together, and underlined it twice. The word was FISH.',
    'In the morning the elder put on his glasses. “Tuesday, seven o’clock,” he read. “Nine penguins came down the hill in a bathtub. They landed in the duck pond. The ducks are keeping the bath.”',
    '“Eight o’clock,” he read. “A cloud got stuck on the telescope. We pulled it off with a rope. A bit was left over. It is in your cupboard.” The elder opened the cupboard. Inside, it was raining.',
    '“But things like that never happen here!” said the elder.\nEverybody looked at their feet.\n“They happen every day,” said Fenna. “They just don’t start before seven.”',
    'A large white bird landed on the windowsill. The quill was in its tail. “Sorry,” said the bird. “I needed my best feather back for the party.”\n“What party?” asked the elder.\n“The one on your roof,” said the bird. “We have it every night.”',
    'That evening, at half past six, the elder yawned. He looked at his bed. He looked at the ceiling. Up there, somebody was trying out a trumpet. He took the Great Book under his arm and tiptoed up the stairs to the roof.',
    'It was long past midnight when he wrote in the book, with honey in his beard and a penguin asleep in his hat. “Wednesday,” he wrote. “Weather fine. Everything happened.”',
  ],
};
