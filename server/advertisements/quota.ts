/** How many free advertisements one may have at a time. */
export const freeAdvertisements = { owner: 5, agent: 50 };
