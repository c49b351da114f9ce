// Solves the small sum that the site sets for each registration, without troubling the player. A sum consists of
// digits, blanks, + - * / ( ) and the power **. Anything else, and every malformed text, gives NaN.

const admitted = /^[\d+\-*/() \t\v\f\u00a0]*$/;

export function kdv_eval(text: string): number {
  if (!admitted.test(text)) return Number.NaN;
  try {
    return read_expression(split_tokens(without_comments(text)));
  } catch {
    return Number.NaN;
  }
}

/** Replaces comments by blanks. "//" comments out the rest, and "/*" everything up to the next "*" and "/". */
const without_comments = (text: string) => text.replace(/\/\/.*|\/\*.*?\*\//g, ' ');

/** Splits a sum into tokens. "++" and "--" are single tokens, which no rule accepts. */
function split_tokens(text: string) {
  return text.match(/\d+|\*\*|\+\+|--|[+\-*/()]/g) ?? [];
}

function read_expression(tokens: string[]) {
  let next = 0;
  const take = (...wanted: string[]) => (wanted.includes(tokens[next]) ? tokens[next++] : undefined);

  const sum = (): number => {
    let value = product();
    for (let sign = take('+', '-'); sign; sign = take('+', '-')) {
      const other = product();
      value = sign === '+' ? value + other : value - other;
    }
    return value;
  };

  const product = (): number => {
    let value = power();
    for (let sign = take('*', '/'); sign; sign = take('*', '/')) {
      const other = power();
      value = sign === '*' ? value * other : value / other;
    }
    return value;
  };

  /** Reads a power. Its left side must not have a sign, its right side may. */
  const power = (): number => {
    const may_be_base = !is_sign();
    const value = signed();
    if (!take('**')) return value;
    if (!may_be_base) throw new Error('a power of a signed number');
    return value ** power();
  };

  const is_sign = () => tokens[next] === '+' || tokens[next] === '-';

  const signed = (): number => {
    if (!is_sign()) return operand();
    return tokens[next++] === '-' ? -signed() : signed();
  };

  const operand = (): number => {
    if (take('(')) {
      const value = sum();
      if (!take(')')) throw new Error('an open parenthesis');
      return value;
    }
    const digits = tokens[next++] ?? '';
    if (!/^\d/.test(digits)) throw new Error('a missing operand');
    return /^0[0-7]+$/.test(digits) ? Number.parseInt(digits, 8) : Number(digits);
  };

  const value = sum();
  if (next < tokens.length) throw new Error('no operator between operands');
  return value;
}
