export default { name: 'x', slug: 'device-care', scheme: 'x', web: { bundler: 'metro', output: 'single' } };
