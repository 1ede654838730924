import type { Server } from '../core/context.ts';
import { type Product, products } from './products.ts';

export const catalogKey = 'local-catalog';

const failingTerm = 'outage';
const slowTerm = 'slow';
const slowAnswer = 2000;

const wordsOf = (text: string) => text.toLowerCase().split(/\s+/).filter(Boolean);

function matches({ description, modelNumber }: Product, wanted: string[]): boolean {
  const words = wordsOf(`${description} ${modelNumber}`);
  return wanted.every((start) => words.some((word) => word.startsWith(start)));
}

const rowOf = ({ make, model, modelNumber, code, description }: Product) => ({
  Description: description,
  MarketingName: model,
  Manufacturer: make,
  ModelIdentifier: modelNumber,
  ...(code && { Attributes: { DeviceTypeCode: code, ModelNumber: modelNumber } }),
});

/** The device catalogue: products in which each word of `search` begins a word. */
export const catalog: Server = async ({ request }) => {
  if (request.headers.get('ocp-apim-subscription-key') !== catalogKey) {
    return Response.json({ message: 'The subscription key is missing or wrong.' }, { status: 401 });
  }
  const query = new URL(request.url).searchParams;
  const words = wordsOf((query.get('search') ?? '').replace(/\*$/, ''));
  if (words.includes(failingTerm)) return Response.json({ message: 'Not available.' }, { status: 503 });
  if (words.includes(slowTerm)) await new Promise((resolve) => setTimeout(resolve, slowAnswer));
  const wanted = words.filter((word) => word !== slowTerm);
  const found = words.length > 0 ? products.filter((product) => matches(product, wanted)) : [];
  return Response.json({ value: found.slice(0, Number(query.get('$top') ?? 50)).map(rowOf) });
};
