// Code-generator plugin: maps the text of every `graphql(...)` call to its typed document, as types only.
const suffix = ({ operation }) => operation.charAt(0).toUpperCase() + operation.slice(1);

// Each row's key is the raw text of a document, so a `graphql(...)` call finds its type by the
// very string it passes.
module.exports.plugin = (_schema, files) => {
  const rows = new Map();
  for (const { document, rawSDL } of files) {
    const [definition, ...others] = document.definitions;
    if (!definition) throw new Error(`This document stands in another file, too:\n${rawSDL}`);
    if (others.length > 0) throw new Error(`One operation or fragment a document, please:\n${rawSDL}`);
    const name = definition.name.value;
    // A fragment `Price` gives `PriceFragment` and takes no variables; a query `Price` gives
    // `PriceQuery` and `PriceQueryVariables`.
    const type =
      definition.kind === 'FragmentDefinition'
        ? `TypedDocumentNode<${name}Fragment, never>`
        : `TypedDocumentNode<${name}${suffix(definition)}, ${name}${suffix(definition)}Variables>`;
    // JSON.stringify escapes line breaks and quotes, which makes the text a valid property name.
    rows.set(rawSDL, `  ${JSON.stringify(rawSDL)}: ${type};`);
  }
  return {
    prepend: ["import type { TypedDocumentNode } from '@apollo/client';"],
    content: `export interface Documents {\n${[...rows.values()].join('\n')}\n}`,
  };
};
