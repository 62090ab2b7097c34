export { chooseByWeight, createRandom, hashText } from '@/utils/random';
