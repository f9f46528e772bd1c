type Load<View> = () => Promise<{ default: View }>;

const views = new WeakMap<Load<unknown>, unknown>();

/** Fetches the view that a module exports as the default. */
export async function fetchView<View>(load: Load<View>) {
  const { default: view } = await load();
  views.set(load, view);
  return view;
}

/** One that has been fetched before is drawn at once. */
export const fetchedView = <View>(load: Load<View>) => views.get(load) as View | undefined;
