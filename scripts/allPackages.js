/** The entries of every package: one look at the whole source tells which package needs which module. */
module.exports = () => [
  require('../src/packages/shared'),
  require('../src/packages/cx'),
  require('../src/packages/insurance'),
  require('../src/packages/user'),
  require('../src/packages/vacation'),
  require('../src/packages/promo'),
  require('../src/packages/survey'),
  require('../src/packages/universal_page'),
];
