/** In place; every order is equally likely. */
export function shuffleArray<Item>(list: Item[]): Item[] {
  for (let last = list.length - 1; last > 0; last -= 1) {
    const chosen = Math.floor(Math.random() * (last + 1));
    [list[last], list[chosen]] = [list[chosen] as Item, list[last] as Item];
  }
  return list;
}
