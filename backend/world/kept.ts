/** Lets a room keep something of its own for each world, account or team. It is made when it is first asked for. */
export function kept<Owner extends object, State>(make: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner) => {
    const state = states.get(owner) ?? make(owner);
    states.set(owner, state);
    return state;
  };
}
