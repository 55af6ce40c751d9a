export async function makeArt() {}
