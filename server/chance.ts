import { randomFrom } from './places/random';

/** Choices that come out the same at every start. */
export class Chance {
  readonly next: () => number;

  constructor(seed: number | string) {
    this.next = randomFrom(seed);
  }

  is(probability: number) {
    return this.next() < probability;
  }

  between(least: number, most: number) {
    return least + this.next() * (most - least);
  }

  whole(least: number, most: number) {
    return Math.floor(this.between(least, most + 1));
  }

  /** Mostly near 0, seldom beyond 2 or -2. */
  spread() {
    return this.next() + this.next() + this.next() + this.next() - 2;
  }

  pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.next() * items.length)];
  }

  some<Item>(items: readonly Item[], count: number): Item[] {
    const left = [...items];
    const taken: Item[] = [];
    while (taken.length < count && left.length > 0) {
      taken.push(...left.splice(Math.floor(this.next() * left.length), 1));
    }
    return taken;
  }

  weighted<Item>(items: readonly (readonly [item: Item, weight: number])[]): Item {
    let left = this.next() * items.reduce((sum, [, weight]) => sum + weight, 0);
    for (const [item, weight] of items) {
      left -= weight;
      if (left < 0) return item;
    }
    return items[items.length - 1][0];
  }
}

/** Random choices for one value of one record. They don't affect the other values. */
export const chanceOf = (name: string, id: number) => new Chance(`${name} of ${id}`);
