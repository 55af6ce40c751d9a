import { type ASTVisitor, GraphQLError, Kind, type SelectionSetNode, type ValidationContext } from 'graphql';

/** The largest query of the client has 310 words, names and brackets, and goes 8 levels deep. */
export const MOST_WORDS = 2000;
const DEEPEST = 15;

/** A query may ask for the friends of friends of friends: one that never ends would stall everybody. */
export function notTooDeep(context: ValidationContext): ASTVisitor {
  const depths = new Map<SelectionSetNode, number>();
  function depthOf(set: SelectionSetNode | undefined): number {
    if (!set) return 0;
    const known = depths.get(set);
    if (known !== undefined) return known;
    depths.set(set, 0); // fragments that hold themselves are refused by another rule
    const depth = Math.max(
      ...set.selections.map((selection) => {
        if (selection.kind === Kind.FIELD) return 1 + depthOf(selection.selectionSet);
        if (selection.kind === Kind.INLINE_FRAGMENT) return depthOf(selection.selectionSet);
        return depthOf(context.getFragment(selection.name.value)?.selectionSet);
      }),
    );
    depths.set(set, depth);
    return depth;
  }
  return {
    OperationDefinition(operation) {
      if (depthOf(operation.selectionSet) > DEEPEST)
        context.reportError(new GraphQLError(`The query is more than ${DEEPEST} levels deep.`));
    },
  };
}

/** The client renames 3 fields at most; learning events come by dozens, when a page closes. */
const MOST_ALIASES = 10;

/** Under other names the same field is reckoned again and again: a whole school's reports, thirty times over. */
export function notTooOften(context: ValidationContext): ASTVisitor {
  let aliases = 0;
  return {
    Field({ alias, name }) {
      if (!alias || name.value === 'sendXapi') return;
      aliases += 1;
      if (aliases === MOST_ALIASES + 1)
        context.reportError(new GraphQLError(`The query renames more than ${MOST_ALIASES} fields.`));
    },
  };
}

/** A mutation that came through the socket would be no change of the school. */
export const onlySubscriptions = (context: ValidationContext): ASTVisitor => ({
  OperationDefinition({ operation }) {
    if (operation !== 'subscription')
      context.reportError(new GraphQLError(`The socket is for subscriptions: send a ${operation} by POST.`));
  },
});

/** More than there are students in a school, or words that somebody pastes into a list. */
export const LONGEST_LIST = 2000;
const DEEPEST_VARIABLE = 10;

/** A request has room for a million ids, and each may be looked up for every student of a teacher. */
export function hasLongList(value: unknown, depth = 0): boolean {
  if (typeof value !== 'object' || value === null || depth > DEEPEST_VARIABLE) return false;
  const members = Object.values(value);
  if (Array.isArray(value) && members.length > LONGEST_LIST) return true;
  return members.some((member) => hasLongList(member, depth + 1));
}
