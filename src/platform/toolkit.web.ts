// Of the toolkit a page needs only what loads its further files.
require('expo/src/async-require');
