// A phone makes its styles when they are drawn.
