// The refresh must know React's renderer from its first moment on.
require('./fastRefresh');
require('../../src/packages/shared');
