/** What is written in the book, page by page; it is also read aloud. */
export const HIC_STORY = {
  title: 'Hic!',
  pages: [
    'Zozirezi had six arms, six brushes and a big pot of paint. She made all the signs in the harbour. On Monday she also had the hiccups.',
    'The first sign was for the penguins, who had a boat. Zozirezi wanted to write BOAT TRIPS. “Hic!” went Zozirezi, and her brush jumped.',
    'The next sign was for the walrus, who cooked on the beach. It should have said HOT SOUP. “Hic!” The brush jumped again.',
    'The last sign was for the elder’s gate. It should have said PLEASE RING. “Hic!” Zozirezi packed up her brushes and went home for a glass of water.',
    'By ten o’clock there was a long queue at the harbour. “Where are the goats?” asked a boy with big ears. The penguins read their sign. They looked at their boat. Then they ran off to find some goats.',
    'The walrus read his sign, too. He was a polite cook. He took the soup away and filled the bowls with warm water and bubbles. Eleven muddy Vaverizas climbed in and washed behind their antlers.',
    'Up at the elder’s gate, somebody began to sing. Then there were two. Soon there were thirty. The elder put his head out of the window. He had never had so many visitors.',
    'In the afternoon Zozirezi came back. She read her signs and turned pink. “Oh no! I will put them right at once!” She painted with all six arms, and there was not one hic.',
    'The goats went home. The Vaverizas climbed out of their bowls and dripped. The singing stopped. Everybody looked at the signs, which were perfectly right. Nobody smiled.',
    'The boy with the big ears crept up behind Zozirezi. He took a deep breath. “BOO!” he shouted.\n“Hic!” went Zozirezi.',
  ],
};
