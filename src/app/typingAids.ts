/** For a field in which somebody practises spelling. Some browsers would write the rest of a word. */
export const noTypingAids = {
  autoCapitalize: 'off',
  autoCorrect: 'off',
  autoComplete: 'off',
  spellCheck: false,
  writingsuggestions: 'false',
};

/**
 * For a field that searches while somebody types. A tablet would make a whole word of the first letters as soon as a finger
 * leaves for what they have found, and that would be gone.
 */
export const asTyped = { autoCapitalize: 'off', autoCorrect: 'off' };
