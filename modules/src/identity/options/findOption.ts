type Named = { id: string; name: string };

/** The entry that a text stands for: papers and older records write names and ids in letters of their own. */
export function findOption<Option extends Named>(options: Option[] | undefined, text = ''): Option | undefined {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return undefined;
  return options?.find(({ id, name }) => name.toLowerCase() === wanted || id.toLowerCase() === wanted);
}
