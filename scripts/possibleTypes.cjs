// Code-generator plugin: the types that may answer for each interface and union of the schema.
module.exports.plugin = (schema) => {
  const rows = Object.values(schema.getTypeMap())
    .filter((type) => 'resolveType' in type)
    .map((type) => {
      const names = schema.getPossibleTypes(type).map(({ name }) => `    '${name}',\n`);
      return `  ${type.name}: [\n${names.sort().join('')}  ],\n`;
    });
  return `// Made from the gateway's schema by \`npm run types\`.

/** Which types may answer for an interface or a union. */
// biome-ignore format: generated
const possibleTypes = {
${rows.sort().join('')}};

export default possibleTypes;
`;
};
