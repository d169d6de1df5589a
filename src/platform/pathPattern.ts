export interface PathParameter {
  name: string;
}

// A repeated parameter behind "(.*)" takes time that grows with the square of the path's length, so the
// expression itself refuses what is longer than any link of ours.
const LONGEST_PATH = 2048;

// "/:name", "/:name?", "/:name*" or "/:name(expression)", or an expression in parentheses alone.
const PARAMETER = /(\/?):(\w+)(?:\(([^()]+)\)|([?*]))?|\(([^()]+)\)/g;

const SEGMENT = '[^/]+?';

const compiledPatterns = new Map<string, { expression: RegExp; parameters: PathParameter[] }>();

/**
 * Turns a path pattern into an expression that matches a whole path, in any letter case and with or without
 * a "/" at its end. The parameters are added to the given list in the order of their captures.
 */
export function pathPattern(pattern: string, parameters: PathParameter[]): RegExp {
  let compiled = compiledPatterns.get(pattern);
  if (!compiled) {
    compiled = compile(pattern);
    compiledPatterns.set(pattern, compiled);
  }
  parameters.push(...compiled.parameters);
  return compiled.expression;
}

function compile(pattern: string) {
  const parameters: PathParameter[] = [];
  let source = '';
  let end = 0;
  let unnamedCount = 0;
  for (const match of pattern.matchAll(PARAMETER)) {
    const [text, slash, name, expression = SEGMENT, modifier, unnamedExpression] = match;
    source += literal(pattern.slice(end, match.index));
    end = match.index + text.length;
    if (unnamedExpression) {
      parameters.push({ name: String(unnamedCount) });
      unnamedCount += 1;
      source += `(${unnamedExpression})`;
      continue;
    }
    parameters.push({ name });
    if (modifier === '?') source += `(?:${slash}(${expression}))?`;
    else if (modifier === '*') source += `(?:${slash}(${expression}(?:/${expression})*))?`;
    else source += `${slash}(${expression})`;
  }
  source += literal(pattern.slice(end));
  return {
    expression: new RegExp(`^(?![^]{${LONGEST_PATH + 1}})${source}/?$`, 'i'),
    parameters,
  };
}

function literal(text: string): string {
  return text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
}
